namespace Kelmo.Games.DaveDozeza2;

/// <summary>Three places over the brook, each with a hand, as long as there is something to pick: so many taps are left.</summary>
public sealed class PickRow : SceneObject
{
    const float Distance = 116;

    readonly Image[] picked = [new(), new(), new()];

    public PickRow(Vector2 at) : base("Picks", at, active: false)
    {
        Add(new Prop(Pictures.Hollows));
        Add(new PopIn(seconds: 0.3f));
        Add(picked.Select((picture, i) => new SceneObject("Picked", at: ((i - 1) * Distance, 0), scale: 0.62f) { picture }));
    }

    public void Show()
    {
        foreach (Image place in picked) place.Picture = null;
        Active = true;
    }

    public void Fill(int place, Picture face)
    {
        picked[place].Picture = face;
        picked[place].Object.PunchScale(new Vector2(0.2f), 0.3f);
    }

    public void Hide() => Active = false;
}
