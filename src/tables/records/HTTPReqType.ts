/**
 * Values are the lower-case names of two HTTP request methods.
 */
export enum HTTPReqType {
  GET = 'get',
  POST = 'post',
}
