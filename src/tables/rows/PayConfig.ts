/** A recharge pack, from `pay.xml`. `sid` is the price in yuan. */
export class PayConfig {
  sid = 0;
  gems = 0;
  product_id = '';

  // Used only by the server.
  type = 0;
}
