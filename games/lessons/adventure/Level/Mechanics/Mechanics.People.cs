using Kelmo.Films;

namespace Brotevo;

// Who doesn't stop Kiro: waves, calls a word, or throws him something.
static partial class Mechanics
{
    const string Waving = "wave ", Calling = "call ", Throwing = "throw ", By = " from ";

    /// <summary>Begins when Kiro is so near.</summary>
    const float Notices = 7, Tall = 2.9f;

    static SceneObject Waver(Spot spot, string name)
    {
        FigureView body = Body(name, Gesture.Wave);
        return new SceneObject(name, spot.Foot, order: -1) { Standing(body), WhenNear(-Notices, () => body.Do(Gesture.Wave)) };
    }

    /// <summary>"call Frightened soldier: Hide! | Esconda-se! | ¡Escóndete!"</summary>
    static SceneObject Caller(Spot spot, string words)
    {
        if (words.Split(':', 2, StringSplitOptions.TrimEntries) is not [string name, string text] || Term.Read(text) is not Term call)
            throw new FormatException($"\"{Calling}{words}\": who calls what? \"call Miriam: Come! | Venha! | ¡Ven!\"");
        FigureView body = Body(name, Gesture.Wave);
        var caller = new SceneObject(name, spot.Foot, order: -1) { Standing(body) };
        caller.Add(WhenNear(-Notices, () =>
        {
            body.Do(Gesture.Wave);
            if (Scenes.Find<KiroController>() is { } kiro && kiro.Object.WorldPosition.Y - caller.WorldPosition.Y > Camera.HalfHeight) return;        // Kiro runs high over him, and nobody is seen
            caller.Parent!.Add(Call.Over(() => caller.WorldPosition + new Vector2(0, Tall), call.Now, whileKiroRuns: true));
        }));
        return caller;
    }

    /// <summary>"throw Loaf from Miriam": it lands before Kiro, who takes it like all that is to find.</summary>
    static SceneObject Thrower(Spot spot, string words)
    {
        const float Seconds = 0.9f, High = 2.4f, Far = 3.5f;
        if (words.Split(By) is not [string thing, string name])
            throw new FormatException($"\"{Throwing}{words}\": who throws what? \"throw Loaf from Miriam\"");
        FigureView body = Body(name, Gesture.Throw);
        Vector2 hand = new(-0.6f, 1.9f), goal = new(-Far, 1.1f + spot.Map.Floor(spot.X - (int)Far, spot.Y + 3) - spot.Y);
        SceneObject thrown = Star(hand, Look(thing, 100));
        thrown.Active = false;
        return new SceneObject(name, spot.Foot, order: -1)
        {
            Standing(body), thrown,
            WhenNear(-Notices - 1, () =>
            {
                body.Do(Gesture.Throw);
                thrown.Active = true;
                thrown.Change(0, 1, Seconds, t => thrown.Position = Vector2.Lerp(hand, goal, t) + new Vector2(0, High * 4 * t * (1 - t)), Ease.Linear);
            }),
        };
    }

    static FigureView Body(string name, Gesture does)
    {
        Figure person = Wardrobe.Somebody(name) as Figure ?? throw new FormatException($"{name} is no person");
        return new(person, Gesture.Glad) { FacesLeft = true, Also = [does] };
    }

    static SceneObject Standing(FigureView body) => new("Look", scale: Pixel) { body };

    /// <summary>Once, when Kiro comes.</summary>
    static SceneObject WhenNear(float x, Action act)
    {
        const float High = 20;
        bool isDone = false;
        return new SceneObject("Near", at: (x, High / 2), layer: Layers.Still)
        {
            new BoxCollider(new Vector2(0.5f, High)),
            new TriggerEventCollider
            {
                OnTrigger = () =>
                {
                    if (!isDone) act();
                    isDone = true;
                },
            },
        };
    }
}
