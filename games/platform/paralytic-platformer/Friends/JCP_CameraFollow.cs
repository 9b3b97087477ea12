namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Goes along with the friends, and looks ahead while they run.</summary>
public sealed class JCP_CameraFollow : CameraFollow;
