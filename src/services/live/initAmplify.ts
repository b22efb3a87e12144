import {GRAPHQL_ENDPOINTS, KeyConstants} from '@/constants/buildSettings';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';

/** Where live channels connect to: whoever opens one reads it at that moment. */
export const awsmobile = {
  API: {
    GraphQL: {
      endpoint: GRAPHQL_ENDPOINTS.production,
      region: 'me-south-1',
      defaultAuthMode: 'lambda',
    },
  },
};

/** Chooses the endpoint for this run. Testers may have asked for the staging one. */
export async function initAmplify(): Promise<void> {
  const environment = await storage.getItem(STORAGE_KEYS.amplifyEnvironment).catch(() => null);
  const isStaging = KeyConstants.IS_DEV_MODE && environment === 'Development';
  awsmobile.API.GraphQL.endpoint = GRAPHQL_ENDPOINTS[isStaging ? 'staging' : 'production'];
  console.log('awsmobile', JSON.stringify(awsmobile));
}
