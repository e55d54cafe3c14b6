import { get, post } from '../endpoint';

export interface WebConfigItem {
  name: string;
  value: string;
}

export const web = {
  getWebConfigList: get<undefined, WebConfigItem[]>('/web/getWebConfigList'),
  getCustomPageDetail: get('/web/getCustomPageDetail'),
  getOnePostPage: post('/web/getOnePostPage'),
};
