/*
 * Builds one level from its text map. Build is the way in: the constructor reads the map and
 * creates what the others share, namely the son, the clock and the camera, and All then turns each
 * sign of the map into scene objects. Helpers for thieves, fences and whirlwinds hand over the
 * shared clock, so these can be stopped together; the others need only a place. What is touched
 * carries a tag, and FP2_PlayerBehavior acts by it, so tags here and cases there must agree.
 */
using System.Collections.Concurrent;

namespace Kelmo.Games.OFilhoProdigo;

/// <summary>One stretch of the way home, as its level file shows it.</summary>
sealed class LevelScene
{
    /// <summary>
    /// Half the height of what the camera shows. The wind is scaled by it, and
    /// FP2_Level5CameraBehavior takes it as its widest view.
    /// </summary>
    public const float View = 3.3f;

    const float Pixel = Field.Pixel, Person = 0.95f * Pixel;

    /// <summary>So far below their middle people stand: any lower, and the wall below the road would hide their feet.</summary>
    const float Feet = -0.12f;

    /// <summary>They stand out from the ground, which is darker.</summary>
    const float OnPeople = 0.35f;

    /// <summary>
    /// Houses take these by turns, so the fifth one has the first colour again.
    /// </summary>
    static readonly SKColor[] doors = [Coral, Lake, Olive, Sun];

    /// <summary>
    /// A field stays here after its level has ended, so the next build of that level does not read
    /// the file again. Whatever changed a field would therefore still be changed in the next run.
    /// </summary>
    static readonly ConcurrentDictionary<int, Field> fields = new();

    readonly int level;
    readonly Land land;
    readonly Field field;
    readonly SceneObject son;
    readonly LevelClock clock;
    readonly FollowCamera camera;

    /// <summary>
    /// The order matters: the field needs the land, the son needs the field, and the clock and the
    /// camera both need the son.
    /// </summary>
    LevelScene(int level)
    {
        Camera.HalfHeight = View;
        // Levels count from 1 and this from 0, so level 1 sets 0.
        Led.Level = level - 1;
        (this.level, land) = (level, Land.Of(level));
        field = fields.GetOrAdd(level, _ => land.Field(new LevelMap(GameFiles.Here.Lines($"level-{level}.txt"))));
        son = Son(field.PlaceOf('@'));
        clock = new(son) { Ways = new Ways(field) };
        // The view is shifted 1.5 places to the right, where the way leads, so that more of what
        // is coming can be seen.
        camera = new(son) { Limits = field.Area, Offset = new Vector2(1.5f, 0) };
    }

    public static void Build(Scene scene, int level) => scene.Add(new LevelScene(level).All());

    /// <summary>
    /// Each 'u' is a place where a paw strikes and gets the nearest 'U' as its bear, so a map with
    /// 'u' needs at least one 'U'. Fences are sorted from left to right before they are numbered,
    /// so each starts 1.9 seconds later than the one before: 0, 1.9, 3.8. People get a weaker light
    /// than the ground: 0.2 in level 1 becomes 0.2 * 0.35 = 0.07. Petals fly from level 4 on.
    /// </summary>
    SceneObject[] All() =>
    [
        new SceneObject("Level") { clock },
        field.Land(),
        new SceneObject("Houses") { field.Map.Blocks('H').Select(House) },
        new SceneObject("Bridges") { field.PlacesOf('_').Select(at => new Prop(Above.Bridge(), at, Pixel, order: Field.Flat)) },
        new SceneObject("Gates") { field.PlacesOf('G').Select(at => new Prop(Pictures.CityGate, at, Pixel, order: Field.OrderAt(at.Y - 3))) },
        new SceneObject("Hearts") { field.PlacesOf('h').Select(Heart) },
        new SceneObject("Signposts") { field.PlacesOf('*').Select(Signpost.At) },
        new SceneObject("Thieves' ways") { Patrols().Select(it => ThiefsWay(it.From, it.To)) },
        new SceneObject("Thieves") { Patrols().Select((it, i) => Thief(it.From, it.To, i)) },
        new SceneObject("Bears") { field.PlacesOf('u').Select(at => Bear(field.PlacesOf('U').MinBy(bear => Vector2.Distance(bear, at)), at)) },
        new SceneObject("Fences") { field.Map.Blocks('|').OrderBy(it => it.X).Select((it, i) => Fence(it, late: i * 1.9f)) },
        new SceneObject("Whirlwinds") { field.PlacesOf('O').SelectMany(at => new[] { new Prop(Pictures.Ring, at, Pixel, order: Field.Flat), Whirlwind(at) }) },
        son, new Piglet(son),
        new SceneObject("Light on the ground", order: Field.Flat + 500) { new Curtain(land.Light) { Touchable = false } },
        new SceneObject("Light", order: -20) { new Curtain(Clear(land.Light, land.Light.Alpha / 255f * OnPeople)) { Touchable = false } },
        Weather.Wind(() => 0.35f, level > 3 ? Carried.Petals : Carried.Dust, scale: View / 360),
        new SceneObject("Camera") { camera },
        .. End(),
    ];

    /// <summary>The way to the next level, or the father before his house.</summary>
    IEnumerable<SceneObject> End()
    {
        Vector2[] exits = [.. field.PlacesOf('>')];
        if (exits.Length > 0) yield return Exit(exits);
        // A map with 'F' for the father also needs 'f', the place where the son is seen.
        if (field.PlacesOf('F').Any()) yield return DadCutscene.Yard(field.PlaceOf('F'), field.PlaceOf('f'), son, camera);
    }

    /// <summary>From A to a, from B to b.</summary>
    IEnumerable<(Vector2 From, Vector2 To)> Patrols() =>
        "ABC".Where(sign => field.PlacesOf(sign).Any()).Select(sign => (field.PlaceOf(sign), field.PlaceOf(char.ToLowerInvariant(sign))));

    static SceneObject Son(Vector2 at)
    {
        var view = new FigureView(Pictures.Son) { Also = Strides.All };
        // The drawing is a child with its own offset and scale, so lowering the feet does not
        // shift the collider. The same object goes to FP2_PlayerBehavior, which hides it in a
        // fright.
        var look = new SceneObject("Look", at: (0, Feet), scale: Person) { view, new Strides(view) };
        return new SceneObject("Player", at, tag: "Player") { new FP2_PlayerBehavior(look), new ByHeight(), new Footprints(Footprints.Sandal), look };
    }

    static SceneObject House(Block place, int number) =>
        new Prop(Above.House(doors[number % doors.Length], place.Width, place.Height),
            at: place.Middle, scale: Pixel, name: "House", order: Field.OrderAt(place.Y + 0.5f));

    /// <summary>
    /// The places must lie in one column without a gap, because X comes from the first alone and
    /// the box is as high as their number. Three places at Y 4, 5 and 6 give a middle of 5 and a
    /// box from 3.5 to 6.5.
    /// </summary>
    static SceneObject Exit(Vector2[] places) => new("Exit", at: new Vector2(places[0].X + 0.3f, places.Average(it => it.Y)), tag: "The_Trigger")
    {
        new BoxCollider(new Vector2(0.4f, places.Length)) { IsSolid = false },
        new SceneObject("Ways on", scale: Pixel, order: Field.Flat)
        {
            new SceneObject("Arrow", at: (-70, 0)) { new Image(Pictures.WayOn), new Swing { Horizontal = 12, Frequency = 3 } },
        },
    };

    /// <summary>
    /// Only the innermost object bobs, so the collider stays still.
    /// </summary>
    static SceneObject Heart(Vector2 at) => new("Heart", at, order: Field.OrderAt(at.Y), tag: "Collectable")
    {
        new CircleCollider(0.45f) { IsSolid = false },
        new SceneObject("Look", scale: Pixel)
        {
            new SceneObject("Bobs") { new Image(Pictures.Heart), new Swing { Vertical = 5, Frequency = 3 } },
        },
    };

    /// <summary>Red on the ground, with his footprints: here he goes up and down.</summary>
    static SceneObject ThiefsWay(Vector2 from, Vector2 to) =>
        new Prop(Pictures.ThiefsWay(MathF.Abs(from.Y - to.Y) + 1), at: (from + to) / 2, scale: Pixel, name: "Thief's way", order: Field.Flat);

    SceneObject Thief(Vector2 from, Vector2 to, int number)
    {
        // The number counts the patrols found in the map, not the letters, so with A and C alone C
        // is number 1 and gets the second look.
        var view = new FigureView(Pictures.Thieves[number % Pictures.Thieves.Length]) { Also = Strides.All };
        return new SceneObject("Thief", from, tag: "Enemy")
        {
            new CircleCollider(FP2_ThiefBehavior.Radius) { IsSolid = false }, new FP2_ThiefBehavior(clock, from, to), new ByHeight(),
            new SceneObject("Look", at: (0, Feet), scale: Person) { view, new Strides(view) },
        };
    }

    static SceneObject Bear(Vector2 at, Vector2 strikes)
    {
        const float near = Striker.Waits * FP2_PlayerBehavior.m_moveSpeed, beyond = 2;       // who runs on is there when the paw comes down
        var bear = new FP2_AttackingEnemyBehavior(at - new Vector2(0, 0.45f), strikes);
        return new SceneObject("Bear")
        {
            bear, bear.Bear,
            new SceneObject("Near", at: strikes + new Vector2((beyond - near) / 2, 0), tag: "URSO")
            {
                // His middle should count from near before the paw to beyond after it. With near
                // at 3, that is -3 to 2: 5 wide, with its middle at -0.5, as set above. Taking off
                // his radius at both ends leaves 4.28, for contact begins when his edge arrives.
                new BoxCollider(new Vector2(near + beyond - 2 * FP2_PlayerBehavior.Radius, 3)) { IsSolid = false },
            },
        };
    }

    SceneObject Fence(Block place, float late)
    {
        // One image for each place of height, all drawn closed. FP2_FenceBehavior gets the same
        // array that is shown below.
        Image[] stakes = [.. Enumerable.Range(0, place.Height).Select(_ => new Image(Pictures.Stakes(1)))];
        // The harmful points are narrower than the solid bars, 0.3 against 0.7. Whoever walks
        // against a closed fence is stopped before he reaches them; they touch him only if he
        // stands inside when the bars return.
        var bars = new SceneObject("Bars")
        {
            new BoxCollider(new Vector2(0.7f, place.Height)), new Body(Moved.ByHand) { Friction = 0 },
            new SceneObject("Points", tag: "Enemy") { new BoxCollider(new Vector2(0.3f, place.Height)) { IsSolid = false } },
        };
        SceneObject gap = new Prop(Pictures.Gap, scale: Pixel, name: "Gap", order: Field.Flat) { Alpha = 0 };
        // The stakes are spread evenly about the middle: a height of 3 puts them at -1, 0 and 1.
        // Each has its own order by its row, so he can be drawn before one and behind the next.
        return new SceneObject("Fence", place.Middle)
        {
            new FP2_FenceBehavior(clock, bars, gap, stakes, late), bars, gap,
            stakes.Select((stake, i) => new SceneObject("Stakes", at: (0, i + 0.5f - place.Height / 2f), scale: Pixel, order: Field.OrderAt(place.Y + i + 0.5f))
            {
                stake,
            }),
        };
    }

    /// <summary>
    /// The ring on the ground is a separate prop made in All, so it stays where it is while this
    /// goes round the middle.
    /// </summary>
    SceneObject Whirlwind(Vector2 middle) => new("Whirlwind", middle, tag: "Enemy")
    {
        new CircleCollider(FP2_HurricaneBehavior.Radius) { IsSolid = false }, new FP2_HurricaneBehavior(clock, middle), new ByHeight(),
        new SceneObject("Look", at: (0, -0.4f), scale: Pixel) { new Whirl() },
    };
}
