// The demo's people, by the phones with which they sign in.

export const BUYER = '13800000001';
/** Runs an online store and a local shop, and is a partner with commission. */
export const OWNER = '13800000002';
export const CLERK = '13800000003';
/** Leads a team, is an anchor, hosts venues, and has a refused shop application. */
export const CAPTAIN = '13800000004';
