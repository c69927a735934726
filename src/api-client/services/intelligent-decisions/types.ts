/** Input and output are JSON texts. */
export type SalesSupportQuestion = { version: 1; inputs: { name: 'request_json_'; value: string }[] };
export type SalesSupportAnswer = { outputs?: { name?: string; value?: string }[] };
