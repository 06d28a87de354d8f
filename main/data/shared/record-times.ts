import { CoValueCore, type RawGroup } from 'cojson';

/** Whoever changes a record has to be a member at that time. */
const findLatestChange = (group: RawGroup): number =>
  Math.max(group.core.latestTxMadeAt, ...group.getParentGroups().map(findLatestChange));

const makeTransaction: CoValueCore['makeTransaction'] = Reflect.get(CoValueCore.prototype, 'makeTransaction');

/**
 * Of two changes the one with the later time counts, and a change from before somebody became a member counts for
 * nothing. On a computer whose clock is behind, that would be all that the user does: records that are newer than the
 * clock knows go on from their own time.
 */
CoValueCore.prototype.makeTransaction = function (...change) {
  const { node } = this;
  const group = this.safeGetGroup();
  const latest = Math.max(this.latestTxMadeAt, group ? findLatestChange(group) : 0);
  if (latest <= node.stampNow()) return makeTransaction.apply(this, change);
  const stampNow = node.stampNow.bind(node);
  node.stampNow = () => latest + 1;
  try {
    return makeTransaction.apply(this, change);
  } finally {
    node.stampNow = stampNow;
  }
};
