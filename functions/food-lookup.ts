import { foodLookup } from './shared/products';

/** GET ?code= : one product by its barcode. */
export default (request: Request): Promise<Response> => foodLookup(request);
