namespace Gorvath;

/// <summary>For choosing the god before the descent.</summary>
[DBTableAttr("god_debuff_out_templete")]
public sealed class GodDebuffOutAttribute : GodCurseAttribute<GodDebuffOutAttribute>;
