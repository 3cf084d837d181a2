namespace VELKCom;

/// <param name="Id">Of the account or the post.</param>
public sealed record SocialResult(bool IsCancelled, string? Error = null, string? Id = null);
