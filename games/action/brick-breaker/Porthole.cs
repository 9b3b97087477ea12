namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>A round window. The sea stands high in it as long as the ship is heavy; when it has sunk, an island is seen.</summary>
sealed class Porthole : SceneObject
{
    public const float High = -44, Low = -196;

    public Porthole(Place at, float scale = 1) : base("Porthole", at, scale)
    {
        Sea = new SceneObject("Sea", at: (0, High)) { new Wallpaper(Pictures.SeaOutside, 240, 260) { Speed = new Vector2(-26, 0) } };
        Add([new SceneObject("View") { new Clip(212, 212, 106), new Prop(Pictures.Outside), Sea }, new Prop(Pictures.PortholeFrame)]);
    }

    public SceneObject Sea { get; }
}
