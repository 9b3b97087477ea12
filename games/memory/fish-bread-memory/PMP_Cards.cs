namespace Kelmo.Games.LoavesAndFishes;

/// <summary>What is in a basket.</summary>
public enum Kind { Nothing, Fish, Bread, Wolf }

/// <summary>A basket with a number. It stands open while the child looks, and once it was tapped.</summary>
public sealed class PMP_Cards(int numero, Kind content, Action<PMP_Cards> click) : Component
{
    readonly TurningCard lid = new(Pictures.Open(content), Pictures.Lid(numero), up: true);
    readonly SceneObject tag = new Prop(Pictures.Tag(numero), at: Pictures.TagPlace, name: "Number");

    public Kind id => content;

    /// <summary>The lid lies on it.</summary>
    public bool hideNumber => !lid.IsUp;

    public void Turn(bool up)
    {
        tag.Active = up;
        lid.Turn(up);
    }

    /// <summary>What was in it flies away.</summary>
    public void Take() => Object.Get<Image>().Picture = lid.Face = Pictures.Open(Kind.Nothing);

    protected override void OnCreated()
    {
        Object.Add(lid);
        Object.Add(tag);
        Object.Add(new Tap(() => click(this)));
    }
}
