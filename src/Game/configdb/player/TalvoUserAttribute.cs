namespace Gorvath;

/// <summary>An account. The game neither reads nor writes it.</summary>
[DBTableAttr("user_token_coins")]
public sealed class TalvoUserAttribute : DbObjectBase<TalvoUserAttribute>
{
    [DBFieldAttr("id")] public int id;
    [DBFieldAttr("talvo_id")] public string talvoId = "";
    [DBFieldAttr("user_eamil")] public string userEmail = "";
    [DBFieldAttr("user_nick")] public string userNick = "";
    [DBFieldAttr("user_birth")] public string userBirth = "";
    [DBFieldAttr("user_address")] public string userAddress = "";
    [DBFieldAttr("user_phone")] public string userPhone = "";
    [DBFieldAttr("user_gender")] public string userGender = "";

    /// <summary>A salted hash, never the password.</summary>
    [DBFieldAttr("user_pwd")] public string userPwd = "";
}
