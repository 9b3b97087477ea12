namespace Kelmo.Games.ParesDeAnimais;

/// <summary>A gap in the grass, out of which somebody looks. Its middle is 0.</summary>
sealed class Gap : SceneObject
{
    const float Head = 116, BlinksEvery = 4.1f, BlinkSeconds = 0.14f, Meets = 0.5f;

    readonly SceneObject hole = new Prop(Pictures.Hole, name: "Hole"), tuft = new Prop(Pictures.Tuft, name: "Tuft"), guest;

    public Gap(int id, Animal animal, Action<SceneObject>? tap = null) : base($"Animal {id}")
    {
        Picture open = Ui.Centred(animal.Head, Head), closed = Ui.Centred(Pen.Draw(pen => animal.DrawHead(pen, blink: true)), Head);
        var face = new Image(open);
        Add(new PairCard(id));
        Add(new Image(Pictures.TouchRoom) { Touchable = tap is not null });
        if (tap is not null) Add(new Tap(() => tap(this)));
        Add([hole, guest = new SceneObject("Guest", at: (0, 2)) { face, new Sway(2.5f, 2.6f) }, tuft]);
        Add(new EachFrame(() => face.Picture = (Time.Now + X * 0.017 + id) % BlinksEvery < BlinkSeconds ? closed : open));
    }

    /// <summary>As it was before anybody left.</summary>
    public void Open()
    {
        hole.Alpha = tuft.Alpha = guest.Alpha = 1;
        (Position, Scale) = (Vector2.Zero, Vector2.One);
    }

    /// <summary>The grass closes behind both, one runs to the other, and they go down to the water.</summary>
    public static IEnumerator<Wait> Meet(SceneObject one, SceneObject other, Shore shore, (Animal, Animal) couple)
    {
        Gap[] both = [(Gap)one, (Gap)other];
        foreach (Gap gap in both) gap.hole.Alpha = gap.tuft.Alpha = 0;
        other.Parent!.ToFront();
        yield return other.MoveTo(one.WorldPosition, Meets, Ease.Linear);
        foreach (Gap gap in both) gap.guest.Alpha = 0;
        shore.Welcome(couple, from: one.WorldPosition);
    }
}
