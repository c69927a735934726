import { read } from '../../scheme/read';
import type { MobileProducts } from './types';

export const { getProductsForNewSubscription, getGetProductsForNewSubscriptionQueryKey, getGetProductsForNewSubscriptionQueryOptions, useGetProductsForNewSubscription } =
  read()('getProductsForNewSubscription', '/mobile-product/v2/subscriptionproducts/{subscriptionProductId}/offers?textLanguage');
export const { getAllProducts, getGetAllProductsQueryKey, getGetAllProductsQueryOptions, useGetAllProducts } =
  read<MobileProducts>()('getAllProducts', '/mobile-product/v2/{endUserId}/products?textLanguage', 'record');
