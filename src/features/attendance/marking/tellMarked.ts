import { tellRead } from "../../../components/capture/tellRead";
import type { Marked } from "./requests";

export const tellMarked = ({ info, name }: Marked) => tellRead(info ?? name);
