import { settings } from "../../shell/network/Settings";

/** The agreement on life payments. The wording is the operator's to change; the place is the estate's. */
export const LawDisclaimHtml = `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; padding: 16px; font: 14px/1.8 sans-serif; color: #333; }
  h1 { font-size: 18px; } h2 { font-size: 16px; } h3 { font-size: 14px; }
  .b { font-weight: bold; }
</style>
</head>
<body>
<article>
<h1>欢迎使用生活缴费服务</h1>
<p>本协议由您与本平台的运营方订立，对双方具有约束力，是《用户协议》的补充，与其共同构成您使用生活缴费服务的完整约定。<span class="b">请您在使用前仔细阅读全部条款，加粗的内容尤其需要留意；您继续操作，即表示已阅读并接受本协议。</span></p>
<p class="b">如果您未满18周岁，请在监护人的陪同下阅读本协议，并在取得监护人同意后使用本服务。</p>

<h2>第一部分 适用范围</h2>
<h3>1. 协议各方与缴费项目</h3>
<p>本协议适用于通过本平台缴纳物业管理费、专项维修资金、代收水费、代收电费以及页面上列明的其他费用的全部用户。</p>
<h3>2. 与《用户协议》的关系</h3>
<p>本协议未约定的事项适用《用户协议》；两者不一致时，以本协议为准。如有疑问，请拨打客服电话${settings.APP_SERVICE_HOTLINE}。</p>

<h2>第二部分 服务说明</h2>
<p class="b">1. 缴费服务由物业公司等第三方向您提供。运营方仅提供信息展示与支付的技术支持，不是费用的收取方；对费用金额有异议的，请与收费单位核对。</p>
<p class="b">2. 使用外部支付渠道可能产生手续费，其标准与收取均由该支付渠道决定，具体以支付页面的提示为准。</p>
<p class="b">3. 如发现缴费可能涉及违法犯罪、欺诈或受到制裁的主体，运营方有权暂停或终止相关交易，并依法配合有关机关的调查。</p>
<p>4. 因下列情形造成服务中断或延迟的，运营方不承担责任：</p>
<p class="b">（一）已提前公告的系统维护或升级；</p>
<p class="b">（二）地震、台风、洪水、停电等不可抗力；</p>
<p class="b">（三）您的手机、软件或通信线路发生故障；</p>
<p class="b">（四）网络攻击，或者通信网络、银行及其他服务商的系统故障；</p>
<p class="b">（五）其他不能归责于运营方的原因。</p>
<p>出现上述情形时，运营方将尽快恢复服务。</p>

<h2>第三部分 其他条款</h2>
<p>1. 因您违反本协议或法律法规给他人或运营方造成损失的，您应当予以赔偿。</p>
<p>2. 运营方可以根据业务需要修改本协议，并在本平台公布；您在公布后继续使用服务，视为接受修改后的内容。</p>
<p>3. 本协议的签订地为您所在小区的所在地。</p>
<p>4. 本协议的订立、履行与解释适用中华人民共和国法律。</p>
<p>5. 因本协议产生的争议，双方应先友好协商；协商不成的，可向签订地有管辖权的人民法院提起诉讼。</p>
<p>6. 本协议的标题仅为阅读方便而设，不影响条款的解释。</p>
<p>7. 本协议的任何条款被认定无效的，不影响其余条款的效力。</p>
</article>
</body>
</html>`;
