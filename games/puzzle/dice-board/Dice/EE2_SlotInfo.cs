namespace Kelmo.Games.EliasEliseu2;

/// <summary>A number to lay, which goes back to its place in the row.</summary>
public sealed class EE2_PieceBehaviour : Component
{
    public required int value;
}

/// <summary>A place in the sum. It shows the last number that was laid there.</summary>
public sealed class EE2_SlotInfo(Picture emptySlot) : Component
{
    static readonly Template thief = new(() => new SceneObject("Thief", order: 30)
    {
        new Prop(Pictures.RedNumbers[0], name: "Number"), new SceneObject("Raven", at: (0, 34), scale: 0.9f) { new AnimalView(Animals.Raven) },
    });

    static readonly AudioClip croak = Sounds.Effect("raven");

    readonly Image look = new(emptySlot);

    /// <summary>None when nothing lies there: even where 0 is right, it has to be laid.</summary>
    public int? value;

    public void Show(int number) => (value, look.Picture) = (number, Pictures.Numbers[number]);

    public void ShowWrong()
    {
        look.Picture = value is int number ? Pictures.RedNumbers[number] : Pictures.Missing;
        Object.ShakePosition(6, 1);
    }

    public void Clear() => (value, look.Picture) = (null, emptySlot);

    /// <summary>A raven comes and flies away with the wrong number, if there is one.</summary>
    public void BeRobbed(SceneObject air)
    {
        if (value is not int number) return;
        SceneObject raven = thief.Copy(air, air.ToOwn(Object.WorldPosition));
        raven.Child("Number")!.Get<Image>().Picture = Pictures.RedNumbers[number];
        raven.MoveTo(raven.WorldPosition + new Vector2(460, 620), 1.5f, Ease.InSine).Then(raven.Destroy);
        croak.Play(0.5f);
    }

    protected override void OnCreated() => Object.Add(look);
}
