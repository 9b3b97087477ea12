namespace Kelmo.Games.ParesDeAnimais;

/// <summary>A gap in the grass, out of which somebody looks. Its middle is 0.</summary>
sealed class Gap : SceneObject
{
    const float Head = 116, Meets = 0.5f;

    readonly SceneObject hole = new Prop(Pictures.Hole, name: "Hole"), tuft = new Prop(Pictures.Tuft, name: "Tuft"), guest;

    public Gap(int id, Animal animal, Action<SceneObject>? tap = null) : base($"Animal {id}")
    {
        Add(new PairCard(id));
        Add(new Image(Pictures.TouchRoom) { Touchable = tap is not null });
        if (tap is not null) Add(new Tap(() => tap(this)));
        Add([hole, guest = new SceneObject("Guest", at: (0, 2)) { new HeadView(animal, Head), new Sway(2.5f, 2.6f) }, tuft]);
    }

    /// <summary>Somebody taps it while it only shows how the game goes.</summary>
    public void Nod() => guest.PunchPosition(new Vector2(0, -14), 0.5f, vibrato: 3);

    /// <summary>As it was before anybody left.</summary>
    public void Open()
    {
        hole.Alpha = tuft.Alpha = guest.Alpha = 1;
        (Position, Scale) = (Vector2.Zero, Vector2.One);
    }

    /// <summary>The grass closes behind both, one runs to the other, and they go down to the water.</summary>
    public static IEnumerator<Wait> Meet(SceneObject one, SceneObject other, Shore shore)
    {
        Gap[] both = [(Gap)one, (Gap)other];
        foreach (Gap gap in both) gap.hole.Alpha = gap.tuft.Alpha = 0;
        other.Parent!.ToFront();
        yield return other.MoveTo(one.WorldPosition, Meets, Ease.Linear);
        foreach (Gap gap in both) gap.guest.Alpha = 0;
        shore.Welcome(one.Get<PairCard>().Id, from: one.WorldPosition);
    }
}
