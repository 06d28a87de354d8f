interface Payment {
  /** The calendar day as "2026-03-05". */
  day: string;
  amount: number;
  /** Of the other side, and the purpose. */
  texts: readonly string[];
}

export interface StoredPayment extends Payment {
  uid: string;
}

export interface NewPayment extends Payment {
  uid: string;
  /** By the columns of the last import. */
  formerUid?: string | undefined;
}

/** Letters differ when a file is read in another character set, and blanks when the bank changes its form. */
function simplifyText(text: string): string {
  const letters = text.toLowerCase();
  return letters.replaceAll(/[^a-z\d]/g, '') || letters;
}

const simpleTexts = new WeakMap<Payment, readonly string[]>();

function listTexts(payment: Payment): readonly string[] {
  const known = simpleTexts.get(payment) ?? payment.texts.map(simplifyText).filter(Boolean);
  simpleTexts.set(payment, known);
  return known;
}

const isLike = (text: string, other: string) =>
  text === other || (Math.min(text.length, other.length) > 3 && (text.includes(other) || other.includes(text)));

const countShared = (a: Payment, b: Payment) =>
  listTexts(a).filter((text) => listTexts(b).some((other) => isLike(text, other))).length;

const shareText = (a: Payment, b: Payment) => countShared(a, b) > 0 || listTexts(a).length + listTexts(b).length === 0;

/** Banks book what they have announced some days later. */
const longestWaitMs = 7 * 86_400_000;

/**
 * Which payments of a file an account has already, in whatever columns, characters or state the bank gave them before. Equal
 * ones are counted: somebody may pay the same amount twice a day.
 */
export function findKnownPayments<Stored extends StoredPayment, New extends NewPayment>(
  stored: readonly Stored[],
  payments: readonly New[],
): Map<New, Stored> {
  const known = new Map<New, Stored>();
  const open = new Set(stored);
  const match = <Key>(
    getKey: (payment: Stored | New) => Key,
    isSame: (before: Stored, payment: New) => boolean,
    getNewKey: (payment: New) => Key = getKey,
  ) => {
    const groups = Map.groupBy(open, getKey);
    for (const payment of payments) {
      const group = known.has(payment) ? [] : (groups.get(getNewKey(payment)) ?? []);
      const at = group.findIndex((before) => isSame(before, payment));
      const [before] = at === -1 ? [] : group.splice(at, 1);
      if (!before) continue;
      open.delete(before);
      known.set(payment, before);
    }
  };
  const getUid = ({ uid }: Stored | New) => uid;
  const getFormerUid = ({ uid, formerUid = uid }: New) => formerUid;
  // Days and signs may have been read wrongly before.
  for (const isSame of [(before: Stored, { amount }: New) => before.amount === amount, () => true]) {
    match(getUid, isSame);
    match(getUid, isSame, getFormerUid);
  }
  // "Card payment" is what many of a day have in common.
  for (const isSame of [(before: Stored, payment: New) => countShared(before, payment) > 1, shareText]) {
    match(({ day, amount }) => `${day} ${amount}`, isSame);
  }

  // What a file no longer has for a day that it covers was announced then, and is booked now.
  const days = payments.map(({ day }) => day);
  const firstDay = days.reduce((first, day) => (day < first ? day : first), days[0] ?? '');
  match(
    ({ amount }) => String(amount),
    (before, payment) => {
      if (before.day < firstDay || before.day >= payment.day) return false;
      return Date.parse(payment.day) - Date.parse(before.day) <= longestWaitMs && shareText(before, payment);
    },
  );
  return known;
}
