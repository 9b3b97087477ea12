namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The picture that was hit, large and whole on the screen.</summary>
public sealed class Highlight : SceneObject
{
    const float Enlarged = 2.5f, Side = 350, Lowest = -205;

    readonly Image look = new();
    readonly SceneObject inside;

    public Highlight() : base("Highlight", active: false, order: 20) => Add(inside = new SceneObject("Inside") { new SceneObject("Look") { look, new PopIn() } });

    public void Show(SceneObject hit)
    {
        Vector2 place = hit.WorldPosition, seen = new(Math.Clamp(place.X, -Side, Side), MathF.Max(place.Y, Lowest));
        (WorldPosition, Scale, look.Picture) = (place, new Vector2(Enlarged), hit.Get<Image>().Picture);
        inside.Position = (seen - place) / Enlarged;
        Active = true;
    }
}
