import { get, post } from '../endpoint';

export interface AdminDetail {
  id?: number;
  adminPermissions?: { permission: string }[];
}

export const admin = {
  getAdminDetail: get<undefined, AdminDetail>('/admin/getAdminDetail'),
  getPermissionAdmin: get('/admin/getPermissionAdmin'),
  getAdminPermissions: get('/admin/getAdminPermissions'),
  deleteAdmin: get('/admin/deleteAdmin'),
  queryAdminDetail: get('/admin/queryAdminDetail'),
  getAdminRolePermissionList: get('/admin/getAdminRolePermissionList'),
  deleteAdminRole: get('/admin/deleteAdminRole'),
  resetAdminPassword: get('/admin/resetAdminPassword'),
  getAdminRoleList: get('/admin/getAdminRoleList'),
  getAllPermissionList: get('/admin/getAllPermissionList'),
  login: post('/auth/login'),
  modifyPassword: post('/admin/updatePassword'),
  getAdminList: post('/admin/getAdminList'),
  getAdminPage: post('/admin/getAdminPage'),
  updateAdminRolePermission: post('/admin/updateAdminRolePermission'),
  editAdminRole: post('/admin/editAdminRole'),
  editAdmin: post('/admin/editAdmin'),
  getAdminRolePage: post('/admin/getAdminRolePage'),
  getSysLogPage: post('/admin/getSysLogPage'),
};
