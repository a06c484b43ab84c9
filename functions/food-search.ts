import { foodSearch } from './shared/products';

/** GET ?q=&page=&lang= : products by name, ten at a time. */
export default (request: Request): Promise<Response> => foodSearch(request);
