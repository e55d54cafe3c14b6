import { get, post } from '../endpoint';

export const anchor = {
  getAnchorHome: get('/anchor/getAnchorHome'),
  paidAnchorDeposit: get('/anchor/paidAnchorDeposit'),
  createAnchorDeposit: get('/anchor/createAnchorDeposit'),
  refundDeposit: get('/anchor/refundDeposit'),
  getAnchorWindowsPage: post('/anchor/getAnchorWindowsPage'),
  getAnchorRank: post('/anchor/getAnchorRank'),
};
