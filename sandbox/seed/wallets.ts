import { Movement, type AppointmentOrder } from '@/features/wallet/types';
import { ids } from './ids';
import type { Table } from './Table';
import { daysAgo, hoursAgo } from './time';
import { isNewcomer, isTattooist, type User } from './users';

/** Money that a user has received or paid, in yuan. */
export interface Payment {
  /** One of `Movement`. */
  type: number;
  amount: number;
  created: string;
  partnerId: string;
}

export interface Withdrawal {
  billIds: string[];
  amount: number;
  createdTime: string;
  bankcard: User['bankcard'];
}

interface Wallet {
  /** Can be withdrawn now. */
  balance: number;
  /** The deposits of booked tattoos, which are still in trade. */
  appointments: (AppointmentOrder & { createdTime: string; amount: number })[];
  payments: Payment[];
  withdrawals: Withdrawal[];
}

const CUSTOMERS = [ids.users.fan, ids.users.otherFan, '10024', '10025', '10027', '10028'];

const BOOKINGS: [orderStatus: number, deposit: number, inHours: number, remark: string][] = [
  [7, 500, 100, '小臂内侧，水墨锦鲤，手掌大小，想留一点朱红。'],
  [10, 800, 64, '右肩旧图遮盖，希望改成牡丹，可以分两次做。'],
  [20, 300, -52, '脚踝一只小燕子，细线条。'],
];

function pastOf(user: User, users: Table<User>): Wallet {
  return {
    balance: 2660.5,
    appointments: BOOKINGS.map(([orderStatus, amount, inHours, remark], index) => {
      const { avatar, nickname } = users.get(CUSTOMERS[index]);
      return {
        _id: `appointment-${index + 1}`,
        orderStatus,
        amount,
        remark,
        customerInfo: { avatar, nickname },
        tattooistAvatar: user.avatar,
        tattooistName: user.nickname,
        orderTime: hoursAgo(-inHours),
        createdTime: hoursAgo(3 + index * 47),
      };
    }),
    payments: Array.from({ length: 22 }, (_, index) => ({
      type: index % 3 === 1 ? Movement.transferIn : Movement.orderPayment,
      amount: 200 + ((index * 7) % 9) * 150,
      created: daysAgo(7.3 + index * 2.37),
      partnerId: CUSTOMERS[index % CUSTOMERS.length] ?? ids.users.fan,
    })),
    withdrawals: (user.bankcard ? [1500, 4200, 3680.5, 2400] : []).map((amount, index) => ({
      billIds: [`92202417${830 - index * 61}`, `92202417${812 - index * 61}`],
      amount,
      createdTime: daysAgo(1.2 + index * 13.4),
      bankcard: user.bankcard,
    })),
  };
}

/** Every user's money. A tattooist of the seed has a past of deals. */
export class Wallets {
  private readonly byUser = new Map<string, Wallet>();
  private readonly users: Table<User>;
  /** The sales of this run that are no longer in trade. */
  readonly cleared = new Set<object>();

  constructor(users: Table<User>) {
    this.users = users;
  }

  of(user: User): Wallet {
    const wallet =
      this.byUser.get(user.userId) ??
      (isTattooist(user) && !isNewcomer(user)
        ? pastOf(user, this.users)
        : { balance: 0, appointments: [], payments: [], withdrawals: [] });
    this.byUser.set(user.userId, wallet);
    return wallet;
  }

  /** Moves a sale's money out of trade, into the seller's balance. */
  clear(sale: object, seller: User, payment: Omit<Payment, 'type'>) {
    const wallet = this.of(seller);
    this.cleared.add(sale);
    wallet.payments.push({ ...payment, type: Movement.orderPayment });
    wallet.balance += payment.amount;
  }

  /** The payer has paid at the cashier, so only the payee's balance changes. */
  transfer(payerId: string, payeeId: string, amount: number, created: string) {
    const [payer, payee] = [this.of(this.users.get(payerId)), this.of(this.users.get(payeeId))];
    payer.payments.push({ type: Movement.transferOut, amount, created, partnerId: payeeId });
    payee.payments.push({ type: Movement.transferIn, amount, created, partnerId: payerId });
    payee.balance += amount;
  }
}
