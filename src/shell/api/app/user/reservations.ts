/*
 * Binds the three reservation paths without naming request or reply types.
 */
import { get, post } from '../../endpoint';

export const reservations = {
  getLastReservation: get('/user/getLastReservation'),
  createReservation: post('/user/createReservation'),
  cancelReservation: get('/user/cancelReservation'),
};
