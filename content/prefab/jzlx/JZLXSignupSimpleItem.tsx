/*
 * A signup entry: the plain ranked row, without room for a sect.
 */
import { RankRow } from '@content/kit';

export default <RankRow script="game/module/jzlx/sub/JZLXSignupSimpleItemScript" />;
