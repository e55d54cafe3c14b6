import { get, post } from '../endpoint';

export const fund = {
  getAlipayAccount: get('/fund/getAlipayAccount'),
  getBankAccount: get('/fund/getBankAccount'),
  editAlipayAccount: post('/fund/editAlipayAccount'),
  withdrawToAccount: post('/fund/withdrawToAccount'),
  editBankAccount: post('/fund/editBankAccount'),
  getWithdrawPage: post('/fund/getWithdrawPage'),
};
