// Application form
export { StoreInformation } from './form/StoreInformation';

// Introduction, status and certificates
export { Cooperation } from './application/Cooperation';
export { ApplicationStatus } from './application/ApplicationStatus';
export { Certification } from './application/Certification';

// Settings
export { ShopInformation } from './settings/ShopInformation';
export { SoreManagement } from './settings/SoreManagement';
export { BasicInformation } from './settings/BasicInformation';
export { ShopName } from './settings/ShopName';
export { MyShop } from './settings/MyShop';

// Customers
export { CustomerClassification } from './customers/CustomerClassification';
export { CustomerEdit } from './customers/CustomerEdit';
export { CustomerList } from './customers/CustomerList';

// Bookings and registrations
export { StoreList } from './bookings/StoreList';
export { StoreSettings } from './bookings/StoreSettings';
export { ActivityList } from './bookings/ActivityList';
export { BusinessActivities } from './bookings/BusinessActivities';
