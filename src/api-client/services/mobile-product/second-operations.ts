import { read } from '../../scheme/read';

export const { getProductsForNewSubscription, getGetProductsForNewSubscriptionQueryKey, getGetProductsForNewSubscriptionQueryOptions, useGetProductsForNewSubscription } =
  read()('getProductsForNewSubscription', '/mobile-product/v2/subscriptionproducts/{subscriptionProductId}/offers?textLanguage', 'unsentBody');
export const { getAllProducts, getGetAllProductsQueryKey, getGetAllProductsQueryOptions, useGetAllProducts } =
  read()('getAllProducts', '/mobile-product/v2/{endUserId}/products?textLanguage', 'unsentBody');
