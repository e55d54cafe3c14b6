/** HTML, under every product and package. */
export const afterSaleTerms = `<p><b>退换说明</b></p><p>签收后七天内，商品完好可申请无理由退货；生鲜、鲜花和已拆封的贴身用品除外。</p>
<p><b>破损包赔</b></p><p>收到破损或变质的商品，请在 24 小时内拍照联系客服，核实后补发或退款。</p>
<p><b>发票</b></p><p>订单完成后可在“我的发票”中申请电子发票。</p>`;

/** The same for what is booked at a local shop. */
export const bookingTerms = `<p><b>随时取消</b></p><p>到店核销前可在订单详情中取消预约，款项或兑换卡原路退回。</p>
<p><b>到店须知</b></p><p>请按预约时段到店并出示预约二维码；需要改期的，取消后重新预约即可。</p>`;
