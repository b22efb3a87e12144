// For `landingPrefetch` to load on demand. Pages import `vendorRequestParams` directly, so an
// `import()` of that file would bring it into every start.
export {dispatchPublicVendorLandingSections, dispatchVendorDetails} from './vendorRequestParams';
