namespace Kelmo.Games.DaveDozeza2;

/// <summary>One of the golden studs on Goliath's shield. Lost, it flies off.</summary>
public sealed class DG2_LifeBehaviour : Component
{
    public bool IsEmpty { get; private set; }

    public void ChangeToEmptySprite()
    {
        if (IsEmpty) return;
        IsEmpty = true;
        Vector2 from = Object.Position, aside = Vector2.Normalize(from) * 130;
        Object.Animate(0.9f, t =>
        {
            Object.Position = from + aside * t + new Vector2(0, 150 * MathF.Sin(t * MathF.PI));
            Object.Alpha = 1 - t * t;
        });
    }

    protected override void OnCreated() => Object.Add(new Image(Pictures.Stud));
}

/// <summary>Goliath's large shield: as many studs are on it as he can still take hits.</summary>
sealed class GiantsShield : SceneObject
{
    const float Radius = 88;

    readonly DG2_LifeBehaviour[] studs;

    public GiantsShield(int count, Vector2 at, float scale = 1) : base("Shield", at, scale)
    {
        studs = [.. Enumerable.Range(0, count).Select(_ => new DG2_LifeBehaviour())];
        Add(new Prop(Pictures.LargeShield));
        for (int i = 0; i < count; i++)
            Add(new SceneObject("Stud", at: Radius * new Vector2(MathF.Sin(i * MathF.Tau / count), MathF.Cos(i * MathF.Tau / count))) { studs[i] });
    }

    public void Show(int left)
    {
        foreach (DG2_LifeBehaviour stud in studs.SkipLast(left)) stud.ChangeToEmptySprite();
    }
}
