namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The picture that was hit, large and whole on the screen, below who stands on the water and beside the button.</summary>
public sealed class Highlight : SceneObject
{
    const float Enlarged = 2.5f, Near = 0.8f, Left = -400, Right = 180, Height = -244;

    readonly SceneObject inside = new("Inside", scale: Near);

    /// <param name="pictures">All that can be hit: they are painted in time.</param>
    public Highlight(IEnumerable<Picture> pictures) : base("Highlight", scale: Enlarged, active: false, order: 20)
    {
        IsFarOff = true;
        Add(inside);
        foreach (Picture picture in pictures) inside.Add(new Prop(picture, active: false) { new PopIn() });
    }

    public void Show(SceneObject hit)
    {
        Vector2 place = hit.WorldPosition, seen = new(Math.Clamp(place.X, Left, Right), Height);
        WorldPosition = place;
        inside.Position = (seen - place) / Enlarged;
        foreach (SceneObject look in inside.Children) look.Active = look.Get<Image>().Picture == hit.Get<Image>().Picture;
        Active = true;
    }
}
