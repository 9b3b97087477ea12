using SkiaSharp;

namespace Kelmo.Films;

/// <summary>A scene of a film as a picture, taken apart: for stickers, for shadows to fill, for whatever comes one by one.</summary>
/// <param name="Place">The scenery alone, as large as <see cref="Still.Size"/> and around its middle.</param>
/// <param name="Parts">The rearmost first.</param>
public sealed record StillParts(Picture Place, IReadOnlyList<StillPart> Parts)
{
    /// <summary>So much of the smaller one may be covered; else two are one part. A flock is one as soon as they touch.</summary>
    const float MostCovered = 0.6f, MostOfAFlock = 0.05f;

    /// <summary>Takes the picture of a stage apart, whose scene has been played.</summary>
    internal static StillParts Of(SceneObject stage)
    {
        foreach (SceneObject carrier in stage.Children.ToArray()) LetOff(carrier, stage);
        SceneObject[] all = [.. stage.Children.Where(it => it.Active && it.Alpha > 0.5f).OrderBy(it => it.Order)];
        List<Group> groups = [.. all.Where(it => IsPlayer(it) && Wardrobe.Pen(it.Name) is not null)
            .Select(it => new Group([it], Seen(it))).Where(it => !it.Seen.IsEmpty)];
        foreach (SceneObject player in groups.SelectMany(group => group.Players)) player.Active = false;
        Picture place = Around(SKRect.Create(-Still.Size.X / 2, -Still.Size.Y / 2, Still.Size.X, Still.Size.Y));
        foreach (SceneObject it in all) it.Active = false;
        while (Join(groups)) { }
        return new StillParts(place, [.. groups.Select(Part)]);
    }

    /// <summary>Who sits in a boat or on a camel is a part as well, behind its side or in front.</summary>
    static void LetOff(SceneObject carrier, SceneObject stage)
    {
        foreach (SceneObject passenger in carrier.Children.Where(IsPlayer).ToArray())
        {
            int order = carrier.Order + passenger.Order;
            passenger.MoveUnder(stage);
            passenger.Order = order;
            LetOff(passenger, stage);
        }
    }

    static bool IsPlayer(SceneObject it) => it.Components.OfType<FilmActor>().Any();

    sealed record Group(SceneObject[] Players, SKRect Seen)
    {
        /// <summary>Ships and houses are scenery, whatever stands before them.</summary>
        public bool IsLarge => StillPart.IsTooLarge(Seen.Width, Seen.Height);
    }

    /// <summary>Makes one of two that cover each other; the larger one may cover others then.</summary>
    static bool Join(List<Group> groups)
    {
        for (int i = 0; i < groups.Count; i++)
            for (int j = i + 1; j < groups.Count; j++)
                if (AreOne(groups[i], groups[j]))
                {
                    groups[i] = new Group([.. groups[i].Players, .. groups[j].Players], SKRect.Union(groups[i].Seen, groups[j].Seen));
                    groups.RemoveAt(j);
                    return true;
                }
        return false;
    }

    static StillPart Part(Group group)
    {
        foreach (SceneObject it in group.Players) it.Active = true;
        Picture picture = Around(group.Seen);
        foreach (SceneObject it in group.Players) it.Active = false;
        return new StillPart([.. group.Players.Select(it => it.Name).Distinct()], picture, new Vector2(group.Seen.MidX, -group.Seen.MidY));
    }

    /// <summary>What is shown now in a part of the picture, around that part's middle.</summary>
    static Picture Around(SKRect seen)
    {
        Picture all = Photo.Sketch(Still.Frame);
        return new Picture(canvas =>
        {
            canvas.Save();
            canvas.Translate(-seen.MidX, 360 - Still.Size.Y / 2 - seen.MidY);
            all.Draw(canvas);
            canvas.Restore();
        }, SKRect.Create(-seen.Width / 2, -seen.Height / 2, seen.Width, seen.Height));
    }

    static bool AreOne(Group one, Group other)
    {
        if (one.IsLarge || other.IsLarge) return false;
        SKRect both = SKRect.Intersect(one.Seen, other.Seen);
        float most = one.Players.Concat(other.Players).Select(it => it.Name).Distinct().Count() == 1 ? MostOfAFlock : MostCovered;
        return !both.IsEmpty && both.Width * both.Height > most * MathF.Min(one.Seen.Width * one.Seen.Height, other.Seen.Width * other.Seen.Height);
    }

    /// <summary>From the middle of the picture, with y downwards.</summary>
    static SKRect Seen(SceneObject it)
    {
        Area room = Room.Of(it);
        var seen = new SKRect(room.Least.X, Still.Frame.Middle.Y - room.Most.Y, room.Most.X, Still.Frame.Middle.Y - room.Least.Y);
        return SKRect.Intersect(seen, SKRect.Create(-Still.Size.X / 2, -Still.Size.Y / 2, Still.Size.X, Still.Size.Y));
    }
}

/// <summary>Somebody or something in a still, with all that they hold, carry or hide.</summary>
/// <param name="Names">As the film names them.</param>
/// <param name="Picture">Around its own middle.</param>
/// <param name="At">That middle, from the still's, y upwards.</param>
public sealed record StillPart(IReadOnlyList<string> Names, Picture Picture, Vector2 At)
{
    /// <summary>Too large to be carried by a finger: a ship, a house.</summary>
    public bool IsLarge => IsTooLarge(Picture.Size.X, Picture.Size.Y);

    internal static bool IsTooLarge(float width, float height) => width > 620 || height > 520;
}
