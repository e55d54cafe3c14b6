// The tab
export { Mine } from './mine/Mine';

// Signing in
export { Login } from './credentials/Login';
export { Verification } from './credentials/Verification';
export { Register } from './credentials/Register';
export { ForgetPassword } from './credentials/ForgetPassword';

// Security
export { Security } from './credentials/Security';
export { Phone } from './credentials/Phone';
export { PayPassword } from './credentials/PayPassword';
export { RealName } from './credentials/RealName';
export { IdCard } from './credentials/IdCard';
export { CloseUser } from './credentials/CloseUser';

// Settings and help
export { Config } from './mine/Config';
export { Nickname } from './credentials/Nickname';
export { IdCode } from './mine/IdCode';
export { AboutKivo } from './mine/AboutKivo';
export { Help } from './Help';
export { Recruitment } from './lists/Recruitment';

// Lists
export { Collection } from './lists/Collection';
export { Track } from './lists/Track';
export { ShopCollectList } from './lists/ShopCollectList';
export { StoreCollection } from './lists/StoreCollection';
