export { MyOffersScreen } from './offers/MyOffersScreen';
export { ShopScreen as Shop } from './ShopScreen';
