export const msisdn = '42000001';
export const productsPath = 'GET /mobile-product/v2/tel:42000001/products';

export const makeFamily = (product: object, family: object = {}) => ({
  productFamilyId: 7,
  name: 'Family',
  sortOrder: 1,
  ...family,
  products: [
    { productId: 1, productName: 'Ysmer', sortOrder: 1, businessPricesAreHidden: false, ...product },
  ],
});

export const offer = (product: object, family?: object) => ({
  offers: [makeFamily({ orderableInstances: [{ index: 1 }], ...product }, family)],
});

export const monthly = (value: number) => [{ type: 'MONTHLY_LIST_PRICE', value }];
