namespace Gorvath;

/// <summary>For betraying the god.</summary>
[DBTableAttr("god_debuff_templete")]
public sealed class GodDebuffAttribute : GodCurseAttribute<GodDebuffAttribute>;
