import { serveSandbox } from './serveSandbox';

const DEFAULT_PORT = 3000;

serveSandbox(Number(process.env.PORT || DEFAULT_PORT)).then(
  ({ origin }) => console.log(`The sandbox is at ${origin}`),
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
