import { post } from '../endpoint';

export const anchor = {
  getAnchorPage: post('/anchor/getAnchorPage'),
  getAnchorDepositPage: post('/anchor/getAnchorDepositPage'),
};
