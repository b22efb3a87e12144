// One script for these landings: they are one page with other data, and each script would bring that page again.
export {default as General} from '@/screens/platform/landing/PlatformDetails';
export {default as Grocery} from '@/screens/platform/landing/PlatformDetailsGrocery';
export {default as Market} from '@/screens/platform/landing/PlatformDetailsMarket';
