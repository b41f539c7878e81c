import axios, { type CreateAxiosDefaults } from 'axios';
import { toDemo } from '@/platform/demo';

/** What all HTTP clients of the app share. */
export const axiosConfig = { timeout: 30_000, headers: { Accept: 'application/json' } };

export function createClient(settings: CreateAxiosDefaults = {}) {
  const client = axios.create({ ...axiosConfig, ...settings });
  if (process.env.EXPO_PUBLIC_DEMO === '1') {
    // The interceptor added first runs last, when the address is complete.
    client.interceptors.request.use((config) => {
      config.url = toDemo(axios.getUri({ ...config, params: undefined }));
      config.baseURL = undefined;
      return config;
    });
  }
  return client;
}

/** For whole addresses outside the app's own APIs; its failures reach the caller. */
export const defaultHttpClient = createClient();
