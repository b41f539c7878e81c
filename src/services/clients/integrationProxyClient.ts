import { AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { getShopInfo } from '@/stores/shopInfo';
import { createClient } from './axiosConfig';

const client = createClient();
client.interceptors.request.use((request) => {
  const proxy = getShopInfo()?.integration_proxy;
  // Without an address a browser would ask the app's own server, which answers anything with the app's page.
  if (!proxy?.api_url) throw new AxiosError('The shop has no integration proxy.');
  request.baseURL = `${proxy.api_url}/api/`;
  request.headers.set('Authorization', `Bearer ${proxy.token}`);
  request.params ??= {};
  return request;
});

export interface ProxyBody<Data = unknown> {
  data: Data;
  // oxlint-disable-next-line typescript/no-explicit-any -- paged lists tell their pages in ways of their own
  meta?: any;
}
type Settings = AxiosRequestConfig;
type ProxyAnswer<Data> = Promise<AxiosResponse<ProxyBody<Data>>>;

/** The shop's outside apps, through one proxy. Failures reach the caller. */
export const integrationProxyClient = {
  request: <Data>(settings: Settings): ProxyAnswer<Data> => client.request(settings),
  get: <Data>(url: string, settings?: Settings): ProxyAnswer<Data> => client.get(url, settings),
  post: <Data>(url: string, body?: unknown, settings?: Settings): ProxyAnswer<Data> =>
    client.post(url, body, settings),
  put: <Data>(url: string, body?: unknown, settings?: Settings): ProxyAnswer<Data> =>
    client.put(url, body, settings),
  delete: <Data>(url: string, settings?: Settings): ProxyAnswer<Data> =>
    client.delete(url, settings),
};
