import { get, post } from '../endpoint';

export const room = {
  deleteRoom: get('/room/deleteRoom'),
  editRoomStatus: get('/room/editRoomStatus'),
  getRoomPage: post('/room/getRoomPage'),
};
