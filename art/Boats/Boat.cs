namespace Art;

/// <summary>
/// A boat with people in it: <c>new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Wind = () => storm }</c>. On a <see cref="Water"/> it
/// rides the waves: <c>sea.Carry(boat, x: 0)</c>
/// </summary>
public sealed class Boat : SceneObject
{
    readonly SceneObject crew = new("Crew");

    public Boat(Hull hull, params Figure[] people) : base("Boat")
    {
        Hull = hull;
        Add(new SceneObject("Far side") { new Image(hull.Far) });
        foreach (var (x, y, size, stripe) in hull.Masts)
            Add(new SceneObject("Sail", at: (x, y), scale: size) { new Sail(() => Wind(), stripe) });
        Add(crew);
        Add(new SceneObject("Near side") { new Image(hull.Near) });
        foreach (Vector2 oar in hull.Oars) Add(new SceneObject("Oar", at: oar) { new Image(oarPicture), new Oar() });
        for (int i = 0; i < people.Length; i++)
        {
            float part = people.Length == 1 ? 0.15f : i / (people.Length - 1f) - 0.5f;
            Crew.Add(Board(new Person(people[i], facesLeft: part > 0.3f), part * hull.Room));
        }
    }

    public Hull Hull { get; }

    /// <summary>From 0 to 1, for the sails.</summary>
    public Func<float> Wind { get; set; } = () => 0.7f;

    /// <summary>Those who were named at the beginning, from left to right.</summary>
    public List<Person> Crew { get; } = [];

    /// <summary>Puts somebody or something between both sides.</summary>
    public T Board<T>(T it, float x) where T : SceneObject
    {
        it.Position = new Vector2(x, Hull.Deck);
        crew.Add(it);
        it.Add(new Upright(this));
        return it;
    }

    static readonly Picture oarPicture = Pen.Draw(pen => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-6, -60, 12, 170, 6), Straw, 3);
        pen.Fill(Shape.Box(-16, 84, 32, 66, 14), Straw, 5);
    }));

    /// <summary>Whoever stands in a boat keeps his balance while it leans.</summary>
    sealed class Upright(Boat boat) : Component
    {
        protected override void OnAfterFrame() => Object.Angle = -boat.Angle;
    }

    /// <summary>Back through the water, forth through the air.</summary>
    sealed class Oar : Component
    {
        float time;

        protected override void OnFrame()
        {
            time += Time.Delta;
            Object.Angle = 12 + 26 * MathF.Sin(time * 2.2f);
        }
    }
}
