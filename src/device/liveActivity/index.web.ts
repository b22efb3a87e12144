export const FoodDelivery = null;
