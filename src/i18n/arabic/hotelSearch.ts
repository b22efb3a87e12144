export const hotelSearch = {
  hotel_stars: 'التصنيف: [COUNT] من 5 نجوم',
  hotel_favourite_remove: 'إزالة من المفضلة',
};
