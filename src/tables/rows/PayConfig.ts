/** A recharge pack of `pay.xml`; its `sid` is the price in yuan. */
export class PayConfig {
  sid = 0;
  gems = 0;
  product_id = '';

  // The server's own.
  type = 0;
}
