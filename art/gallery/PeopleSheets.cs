using System.Reflection;
using System.Text.RegularExpressions;

namespace Art.Gallery;

static class PeopleSheets
{
    static readonly Sheet
        people = new("people", 170, 250, columns: 10) { Scale = 1 },
        portraits = new("people-portraits", 100, 100, columns: 16),
        outlines = new("people-outlines", 110, 130, columns: 16) { Scale = 0.5f },
        greys = new("people-in-grey", 110, 130, columns: 16) { Scale = 0.5f },
        moves = new("people-moving", 170, 230, columns: 9) { Scale = 1 },
        low = new("people-on-the-ground", 190, 250, columns: 10) { Scale = 1.4f },
        parts = new("people-parts", 130, 230, columns: 12) { Scale = 0.9f },
        moods = new("people-moods", 130, 130, columns: 8),
        held = new("people-held", 110, 180, columns: 12) { Scale = 1 };

    /// <summary>As games show them: walking off to the left, talking, cheering, riding.</summary>
    static readonly Screen together = new("people-together", scene =>
    {
        var kiro = new FigureView(Cast.Kiro, Gesture.Walk) { FacesLeft = true };
        var john = new FigureView(Cast.John) { TalksWhile = () => true };
        scene.Add(new Prop(Scenery.Hills),
            new SceneObject("Rider", at: (-420, -300)) { new Image(Animals.Donkey.Standing), new SceneObject("Mary", at: (-26, 52), scale: 0.8f) { new FigureView(Cast.Mary, Gesture.Ride) } },
            new SceneObject("Kiro", at: (-190, -310)) { kiro },
            new SceneObject("John", at: (0, -300)) { john },
            new SceneObject("Peter", at: (190, -300)) { new FigureView(Cast.Peter, Gesture.Cheer) { FacesLeft = true } },
            new SceneObject("Nuva", at: (400, -300)) { new FigureView(Cast.Nuva, Gesture.WalkUp) });
    }, seconds: 1.2f);

    static PeopleSheets()
    {
        foreach (FieldInfo field in typeof(Cast).GetFields())
        {
            if (field.GetValue(null) is Figure one) Add(Spaced(field.Name), one);
            if (field.GetValue(null) is not IReadOnlyList<Figure> group || field.Name == nameof(Cast.Disciples)) continue;
            for (int i = 0; i < group.Count; i++) Add($"{Spaced(field.Name)} {i}", group[i]);
        }
        foreach (FieldInfo field in typeof(Gesture).GetFields())
            if (field.GetValue(null) is Gesture gesture && !gesture.Rests) AddMoves(field.Name, gesture);
        AddParts();
        foreach (Pose pose in new[] { Pose.Kneel, Pose.Sit })
            foreach (Figure person in new[] { Cast.Kiro, Cast.Nuva, Cast.Jesus, Cast.Mary, Cast.Moses, Cast.Daniel, Cast.Peter, Cast.Father, Cast.Soldier, Cast.WiseMan,
                Cast.HurtMan, Cast.Samaritan, Cast.KirosFather, Cast.JohnTheBaptist, Cast.Goliath, Cast.Angel, Cast.KingDavid, Cast.YoungerSon, Cast.Samuel, Cast.Bartimaeus })
                low.Add(pose.Seat.ToString(), (person with { InLeft = null, InRight = null, HeldBehind = false }).Picture(pose));
        foreach (Mood mood in Enum.GetValues<Mood>()) moods.Add(mood.ToString(), (Cast.Kiro with { Mood = mood }).Portrait());
        foreach (MethodInfo thing in typeof(Held).GetMethods(BindingFlags.Static | BindingFlags.Public))
            if (thing.GetParameters().Length == 1) held.Add(Spaced(thing.Name), thing.CreateDelegate<Action<Pen>>());
    }

    static void Add(string name, Figure person)
    {
        people.Add(name, person.Picture());
        portraits.Add(name, person.Portrait());
        outlines.Add(name, Filtered(person, SKColorFilter.CreateBlendMode(Cocoa, SKBlendMode.SrcIn)));
        greys.Add(name, Filtered(person, SKColorFilter.CreateColorMatrix([0.3f, 0.59f, 0.11f, 0, 0, 0.3f, 0.59f, 0.11f, 0, 0, 0.3f, 0.59f, 0.11f, 0, 0, 0, 0, 0, 1, 0])));
    }

    static void AddMoves(string name, Gesture gesture)
    {
        foreach (int frame in Enumerable.Range(0, 9))                 // a row each
            moves.Add(frame == 0 ? name : "", pen =>
            {
                if (frame < gesture.Frames) gesture.Change(Cast.Kiro).Draw(pen, gesture.PoseOf(Cast.Kiro, frame));
            });
    }

    static void AddParts()
    {
        var plain = new Figure { Hair = Hair.Short, HairColour = Chestnut, Cloth = Denim, Trim = Pal.Sky, HeadCloth = Coral, HeadTrim = Sun };
        foreach (Pose view in new[] { Pose.Stand, Pose.Stand with { Turn = Pose.Aside }, Pose.Stand with { Behind = true } })
        {
            foreach (Hair hair in Enum.GetValues<Hair>()) parts.Add($"Hair.{hair}", (plain with { Hair = hair }).Picture(view));
            foreach (Head head in Enum.GetValues<Head>()) parts.Add($"Head.{head}", (plain with { Head = head }).Picture(view));
            parts.Add(nameof(Figure.HatHasSlipped), (plain with { Head = Head.Helmet, HatHasSlipped = true }).Picture(view));
            foreach (Beard beard in Enum.GetValues<Beard>()) parts.Add($"Beard.{beard}", (plain with { Beard = beard }).Picture(view));
            foreach (Wear wear in Enum.GetValues<Wear>()) parts.Add($"Wear.{wear}", (plain with { Wear = wear }).Picture(view));
            foreach (Pattern pattern in Enum.GetValues<Pattern>()) parts.Add($"Pattern.{pattern}", (plain with { Pattern = pattern }).Picture(view));
        }
    }

    static Action<Pen> Filtered(Figure person, SKColorFilter filter) => pen =>
    {
        using var paint = new SKPaint { ColorFilter = filter };
        pen.Canvas.SaveLayer(new SKRect(-160, -300, 160, 60), paint);
        person.Draw(pen, person.Stance, shadow: false);
        pen.Canvas.Restore();
    };

    static string Spaced(string name) => Regex.Replace(name, "(?<=[a-z])(?=[A-Z])", " ");
}
