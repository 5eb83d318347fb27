import { createStack } from "@/ui/stack";

import { AmazonAlexaLinkScreen } from "./AmazonAlexaLinkScreen";

export default createStack({ AmazonAlexaLink: { screen: AmazonAlexaLinkScreen, title: "Amazon Alexa" } });
