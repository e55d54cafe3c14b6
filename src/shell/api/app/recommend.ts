/*
 * Builds the one recommendation endpoint from its path with the shared `get`.
 */
import { get } from '../endpoint';

export const recommend = {
  getRecommendInfo: get('/recommend/getRecommendInfo'),
};
