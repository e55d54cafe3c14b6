import { get, post } from '../endpoint';

export interface AdminDetail {
  id?: number;
  username?: string;
  nickname?: string;
  avatar?: string;
  adminPermissions?: { permission: string }[];
}

/** Sent with the captcha's cookie. */
export interface AdminLoginRequest {
  username: string;
  password: string;
  /** The digits on the captcha. */
  code: string;
}

export const admin = {
  getAdminDetail: get<undefined, AdminDetail | null>('/admin/getAdminDetail'),
  getPermissionAdmin: get('/admin/getPermissionAdmin'),
  getAdminPermissions: get('/admin/getAdminPermissions'),
  deleteAdmin: get('/admin/deleteAdmin'),
  queryAdminDetail: get('/admin/queryAdminDetail'),
  getAdminRolePermissionList: get('/admin/getAdminRolePermissionList'),
  deleteAdminRole: get('/admin/deleteAdminRole'),
  resetAdminPassword: get('/admin/resetAdminPassword'),
  getAdminRoleList: get('/admin/getAdminRoleList'),
  getAllPermissionList: get('/admin/getAllPermissionList'),
  login: post<AdminLoginRequest, string>('/auth/login'),
  modifyPassword: post('/admin/updatePassword'),
  getAdminList: post('/admin/getAdminList'),
  getAdminPage: post('/admin/getAdminPage'),
  updateAdminRolePermission: post('/admin/updateAdminRolePermission'),
  editAdminRole: post('/admin/editAdminRole'),
  editAdmin: post('/admin/editAdmin'),
  getAdminRolePage: post('/admin/getAdminRolePage'),
  getSysLogPage: post('/admin/getSysLogPage'),
};
