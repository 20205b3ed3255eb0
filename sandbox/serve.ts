/*
 * Starts the sandbox on the port given in `PORT`, else 3000, and exits with status 1 if starting
 * fails.
 */
import { serveSandbox } from './serveSandbox';

const DEFAULT_PORT = 3000;

serveSandbox(Number(process.env.PORT || DEFAULT_PORT)).then(
  ({ origin }) => {
    console.log(`The sandbox is at ${origin}`);
    if (process.env.METRO_PORT)
      console.log('The first page after a start takes a minute or more to compile.');
  },
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
