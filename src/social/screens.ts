// Chat
export { Chat } from './chat/Chat';

// Messages
export { History } from './messages/History';
export { NoticeSys } from './messages/NoticeSys';

// Live rooms
export { AnchorRoom } from './live/AnchorRoom';
export { LiveRoomList } from './live/LiveRoomList';
export { OpenRoom } from './live/OpenRoom';
export { Room } from './live/Room';

// Anchors
export { AnchorCenter } from './anchor/AnchorCenter';
export { HostIncome } from './anchor/HostIncome';
export { LiveGoods } from './anchor/LiveGoods';
export { Authority } from './anchor/rights/Authority';
export { Margin } from './anchor/rights/Margin';
export { MarginPay } from './anchor/rights/MarginPay';
export { MarginWithdrawal } from './anchor/rights/MarginWithdrawal';
export { WindowPage } from './anchor/WindowPage';

// Personal page and videos
export { HomePage } from './home/HomePage';
export { OnePost } from './video/OnePost';
export { VideoDetail } from './video/VideoDetail';
export { VideoList } from './video/VideoList';
export { VideoUpload } from './video/VideoUpload';

// Product selection
export { CommodityWindow } from './selection/CommodityWindow';
export { SelectionSquare } from './selection/SelectionSquare';
