using Brotevo;

namespace Kelmo.Tests.Games;

public sealed class AdventureTests
{
    public static TheoryData<int> Weeks => [.. Week.Playable.Select(week => week.Number)];

    /// <summary>In all others he runs by himself.</summary>
    public static TheoryData<int> SteeredWeeks => [.. Week.Playable.Where(week => week.Number != 9).Select(week => week.Number)];

    /// <summary>What a child reads and hears: whole in three languages, and short.</summary>
    [Theory, MemberData(nameof(Weeks))]
    public void A_week_has_all_that_it_needs(int number)
    {
        using var world = new World();
        Week week = Week.Playable.First(it => it.Number == number);
        WeekFile file = week.Read();
        var map = Sign.Read(week.ReadLevel());
        Assert.All([file.Before, file.After], talk => Assert.True(talk.Length >= 2, "the doctor says two lines or more"));
        IEnumerable<Term> lines = file.People.SelectMany(it => it.Talks).SelectMany(talk => talk).Concat(file.Before).Concat(file.After);
        Kelmo.Question[] questions = [.. file.People.SelectMany(it => it.Questions).Select(file.Asked)];
        Assert.InRange(questions.Length, 4, week.Number is >= 3 and <= 7 ? 10 : 7);            // the people of the first weeks all ask twice
        Assert.All(lines, line => AssertShort(line, 90));
        foreach (Talker person in file.People)
        {
            IEnumerable<Term> said = person.Questions.Select(file.Asked).SelectMany(it => it.Answers.Take(2).Select(answer => answer.Text).Prepend(it.Ask));
            Assert.Empty(person.InOwnWords.Keys.Except(said.Select(it => it.En)));              // else he would say the theme's words
            Assert.All(person.InOwnWords.Values, it => AssertShort(it, 70));
        }
        Assert.All(questions.SelectMany(it => it.Answers.Take(2)), it =>
            Assert.True(it.Drawn is not null, $"\"{it.Text.En}\" has no drawing for those who can't read"));
        IEnumerable<int> met = map.Signs.Where(it => char.IsAsciiDigit(it.Sign)).Select(it => it.Sign - '0');
        Assert.Equal(Enumerable.Range(1, file.People.Length), met);   // in their order
        Assert.All(map.Signs.Where(it => it.Sign == Sign.Planks && map[it.X, it.Y - 1] != Sign.Ground), it =>
            Assert.True(map[it.X, it.Y - 2] != Sign.Ground, $"nobody can walk under the planks at {it.X}, {it.Y}: they need two free places below"));
        Assert.All(map.Signs.Where(it => it.Sign == Sign.Water && map[it.X, it.Y + 1] is not (Sign.Water or Sign.Ground)), it =>
            Assert.True(map[it.X, it.Y - 1] == Sign.Ground || (map[it.X - 1, it.Y] != Sign.Ground && map[it.X + 1, it.Y] != Sign.Ground), $"the bank at {it.X}, {it.Y} has no step below the surface"));

        static void AssertShort(Term text, int most) => Assert.All([text.Pt, text.En, text.Es], it => Assert.InRange(it.Length, 2, most));
    }

    /// <summary>Else a misspelt drawing ends the game of the child who comes near it.</summary>
    [Theory, MemberData(nameof(Weeks))]
    public void All_that_stands_in_a_level_can_be_drawn(int number)
    {
        using Play play = Play.Game("adventure");
        AppController.SELECTED_WEEK = (AppConstants.Theme)number;
        Scenes.Load(Week.Chosen.Scene);
        play.Wait(0.1f);
        Assert.All(Scenes.FindAll<Image>(), it => Assert.NotEqual(default, it.Bounds));
    }

    /// <summary>A child remembers one thing of a week: the next one looks and plays in another way.</summary>
    [Fact]
    public void Weeks_side_by_side_differ_in_lands_light_and_pieces()
    {
        using var world = new World();
        var weeks = Week.Playable.Select(week =>
        {
            var map = Sign.Read(week.ReadLevel());
            Dictionary<char, string> signs = week.Read().Meanings;
            return (week.Number, Lands: string.Join(", ", map.Stretches.Select(it => $"{it.Vista} {it.Light}").Distinct()),
                Pieces: string.Join(", ", map.Signs.Select(it => signs.GetValueOrDefault(it.Sign, "")).Where(Mechanics.Has).Distinct().Order()));
        }).ToArray();
        foreach (var (one, next) in weeks.Zip(weeks.Skip(1)))
        {
            Assert.True(one.Lands != next.Lands, $"weeks {one.Number} and {next.Number} have the same lands: {one.Lands}");
            Assert.True(one.Pieces != next.Pieces, $"weeks {one.Number} and {next.Number} are played with the same pieces: {one.Pieces}");
        }
    }

    [Fact]
    public void A_theme_whose_week_is_not_made_does_not_offer_the_adventure()
    {
        Assert.Contains(GameShelf.For(AppConstants.Theme.obompastor), game => game.Key == "adventure");
        Assert.All(Week.All, week =>
            Assert.Equal(Week.Playable.Contains(week), GameShelf.For((AppConstants.Theme)week.Number).Any(game => game.Key == "adventure")));
        Assert.Equal(52, Manager.CURRENT_WEEK_GAME_SCENE.Count);
        Assert.False(Manager.CURRENT_WEEK_GAME_SCENE.ContainsKey(AppConstants.Theme.none));
    }
}
