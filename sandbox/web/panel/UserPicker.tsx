/*
 * Offers the seeded users as buttons, marks the current one and hands a click to the parent, which
 * holds the choice. It also shows the phone numbers, password and captcha from the seed for
 * signing in by hand.
 */
import { CAPTCHA, personas, type SandboxUser } from '../../seed/personas';

/**
 * The buttons appear in this order. The type rejects a name that is no `SandboxUser`, but does not
 * notice one left out. The tourist is handled apart below, before `personas` is asked for a phone
 * number.
 */
const USERS: [SandboxUser, string][] = [
  ['fan', 'Fan'],
  ['tattooist', 'Tattooist'],
  ['owner', 'Shop owner'],
  ['staff', 'Administrator'],
  ['tourist', 'Tourist'],
];

interface Props {
  user: SandboxUser;
  onPick(user: SandboxUser): void;
}

export function UserPicker({ user, onPick }: Props) {
  return (
    <>
      <h2>User</h2>
      <div className="rows">
        {USERS.map(([name, label]) => (
          <button key={name} aria-pressed={name === user} onClick={() => onPick(name)}>
            {label} <code>{name === 'tourist' ? 'signed out' : personas[name].phone}</code>
          </button>
        ))}
      </div>
      <p className="hint">
        To sign in by hand, use a number above with the password <code>{personas.fan.password}</code> or the
        captcha <code>{CAPTCHA}</code>.
      </p>
    </>
  );
}
