/*
 * Checks the contents of each theme's book and how the quiz uses them. The first test measures one
 * book at a time and gathers its faults in a list, so that one run tells them all. Two tests open
 * a quiz and look at what would be drawn beside its questions, where no picture may give an answer
 * away. The last two feed short written texts to Question.Read and need no book: one looks at the
 * faults it tells, the other at the picture that QuestionTopic chooses.
 */
using Art;

namespace Kelmo.Tests.Kit;

/// <summary>What each theme's folder holds: whole, right in three languages, and fit for the games that show it.</summary>
public sealed class ThemeBookTests(ITestOutputHelper output)
{
    /// <summary>
    /// The limits count characters, are themselves allowed, and hold for each language on its own.
    /// </summary>
    const int LongestQuestion = 70, LongestAnswer = 40, LongestSentence = 70, LongestPhrase = 40, LongestWord = 26;

    /// <summary>
    /// Holds numbers instead of themes, so each theme runs as a case of its own; the test casts the
    /// number back.
    /// </summary>
    public static TheoryData<int> All => [.. Themes.All.Select(theme => theme.Number)];

    [Theory]
    [MemberData(nameof(All))]
    public void A_theme_tells_all_that_its_games_ask_for(int number)
    {
        ThemeBook book = ThemeBook.Of((AppConstants.Theme)number);
        var wrong = new List<string>();

        // The counts are made for each band of ages by itself, so plenty of questions for one age
        // can't hide a lack for another.
        foreach (AgeBand ages in Enum.GetValues<AgeBand>())
        {
            Question[] all = [.. book.Questions.Where(question => question.Ages == ages)];
            Expect(all.Count(question => !question.IsOfSchool) >= 10, $"{ages}: fewer than ten questions about the story");
            foreach (string subject in Question.Subjects) Expect(all.Count(question => question.About == subject) == 1, $"{ages}: one question about {subject}");
        }
        foreach (Question question in book.Questions) Check(question);
        // Compares the Portuguese text across all ages, so a question may not be repeated for
        // another age either.
        Expect(book.Questions.GroupBy(question => question.Ask.Pt).All(same => same.Count() == 1), "the same question stands there twice");

        Expect(book.Things.Count is >= 12 and <= 20, "twelve to twenty things");
        // Capitals don't count: "Ark" and "ark" would be the same thing twice.
        Expect(book.Things.Select(thing => thing.Drawn.ToLowerInvariant()).Distinct().Count() == book.Things.Count, "the same thing stands there twice");
        foreach (Thing thing in book.Things)
        {
            Fits(thing.Word, LongestWord);
            Fits(thing.Sentence, LongestSentence);
        }

        Expect(book.Drawings.Count == 3, "three drawings");
        foreach (PageToColour drawing in book.Drawings)
        {
            Fits(drawing.Phrase, LongestPhrase);
            Expect(drawing.NewPage().Areas.Count() is >= 6 and <= 48, $"{drawing.Phrase.En}: 6 to 48 areas, not {drawing.NewPage().Areas.Count()}");
            var room = drawing.Coloured.Bounds;
            // Only the size is measured, not the place. Lines may reach beyond the page by 60 in
            // all, for instance 30 on each side.
            Expect(room.Width <= PageToColour.Size.X + 60 && room.Height <= PageToColour.Size.Y + 60, $"{drawing.Phrase.En}: {room.Width:0} x {room.Height:0} is too large");
        }

        // Written before the assertion, so the counts can be read for a theme that fails too.
        output.WriteLine($"{number,2} {book.Theme.Title.En,-30} {book.Questions.Count,3} questions {book.Things.Count,3} things {book.Drawings.Count,2} drawings");
        wrong.AddRange(book.Faults);
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));

        void Check(Question question)
        {
            Expect(question.Answers.Count == 3, $"{question.Ask.En}: three answers");
            Fits(question.Ask, LongestQuestion, question.About == "foreign");
            foreach (Answer answer in question.Answers) Fits(answer.Text, LongestAnswer, question.About == "foreign");
            // The checks below are about pictures, which only the youngest need to tell the
            // answers apart.
            if (question.Ages != AgeBand.TwoToFive) return;
            // Compared language by language, since two names that differ in Portuguese may be the
            // same word in Spanish. A question without a picture passes.
            Expect(Term.Languages.All(language => question.Answers.All(answer => question.Drawn is null || language(question.Drawn) != language(answer.Drawn!))),
                $"{question.Ask.Pt}: the picture beside it is an answer");
            // An answer without a picture becomes "" and is dropped, and equal pictures count
            // once. With three answers, one missing picture or one shared by two leaves 2, which
            // is not 3.
            Expect(Term.Languages.All(language => question.Answers.Select(answer => answer.Drawn is Term drawn ? language(drawn) : "")
                .Where(drawn => drawn != "").Distinct().Count() == question.Answers.Count),
                $"{question.Ask.Pt}: who can't read needs a picture for each answer");
        }

        // Each entry of Term.Languages picks one language's text out of the term. Questions about
        // "foreign" and their answers may leave the English empty; the longest length holds for
        // them all the same.
        void Fits(Term words, int longest, bool maySkipEnglish = false)
        {
            foreach (Func<Term, string> language in Term.Languages)
                Expect((language(words) != "" || (maySkipEnglish && words.En == "")) && language(words).Length <= longest, $"\"{language(words)}\" ({words.En}): 1 to {longest} letters");
            // Only the numbers of signs are compared, not their places: "¿Sí? ¿No?" has two of
            // each and passes, "¿Sí? No?" has one against two and fails.
            Expect(words.Es.Count('?'.Equals) == words.Es.Count('¿'.Equals) && words.Es.Count('!'.Equals) == words.Es.Count('¡'.Equals), $"\"{words.Es}\": a Spanish question or call has two signs");
        }

        // Notes the fault and goes on. The message is put together before the call even when all
        // is well, so whatever it reads must be there in either case.
        void Expect(bool isSo, string otherwise)
        {
            if (!isSo) wrong.Add(otherwise);
        }
    }

    [Theory]
    [InlineData(LocalizationLanguage.Portuguese)]
    [InlineData(LocalizationLanguage.English)]
    [InlineData(LocalizationLanguage.Spanish)]
    public void Who_cant_read_sees_what_each_question_speaks_of(LocalizationLanguage language)
    {
        using Play play = Play.Game("timed-bible-quiz", language);
        // The query runs only when Assert.Empty goes through it, so the game must stay open until
        // then. Themes numbered 0 or less are left out.
        var silent = from theme in Enum.GetValues<AppConstants.Theme>().Where(theme => theme > 0)
                     let book = ThemeBook.Of(theme)
                     from question in book.QuestionsFor(1).Concat(book.SchoolQuestionsFor(1))
                     where QuestionTopic.DrawnIn(question, book.Things) is null
                     select $"{theme}: {question.Ask.Now}";
        Assert.Empty(silent);
    }

    /// <summary>"Who built the ark?", and on the stage stands Noah.</summary>
    [Fact]
    public void Whoever_looks_on_while_a_theme_is_asked_about_is_no_answer()
    {
        using Play play = Play.Game("timed-bible-quiz");
        foreach (AppConstants.Theme theme in Enum.GetValues<AppConstants.Theme>().Where(theme => theme > 0))
        {
            // Must come before ThemeBook.Now and StoryLook.Now are read, since neither is told the
            // theme in any other way.
            AppController.SELECTED_WEEK = theme;
            for (int age = 1; age <= 4; age++)
            {
                Question[] questions = ThemeBook.Now.QuestionsFor(age);
                // There may be more people than these; the first four are compared, and the next
                // line makes sure that there are as many.
                Figure[] people = [.. StoryLook.Now.PeopleBeside(questions).Take(4)];
                Assert.Equal(4, people.Length);
                string[] shown = [.. people.Select(Face)];
                // An answer whose picture is no person in the wardrobe is passed over, as nobody
                // on the stage could look like it.
                foreach (Answer answer in questions.SelectMany(question => question.Answers))
                    if (answer.Drawn?.Now is string name && Wardrobe.Knows(name) && Wardrobe.Role(name, 0) is Figure one) Assert.DoesNotContain(Face(one), shown);
                // Here only the first of the four is compared, while an answer may look like none
                // of them.
                foreach (Question question in questions)               // whom it speaks of isn't there twice
                    if (QuestionTopic.DrawnIn(question, ThemeBook.Now.Things) is string name && Wardrobe.Knows(name) && Wardrobe.Role(name, 0) is Figure one) Assert.NotEqual(Face(one), shown[0]);
            }
        }

        // Two people are the same if these eight features are, whatever their names, for a child
        // sees only the looks.
        static string Face(Figure person) => $"{person.Skin} {person.Hair} {person.HairColour} {person.Head} {person.HeadCloth} {person.Beard} {person.Cloth} {person.Pattern}";
    }

    /// <summary>
    /// Lines are counted from 1 in the whole text. A wrong line of ages takes all questions below
    /// it along but is told once, as the first case shows with two. A missing picture is told at
    /// the question's line, not the answer's. In "D|B|F" only the second language equals the other
    /// answer's, and that is enough.
    /// </summary>
    [Theory]
    [InlineData("ages 2 to 6\nlove: A? | B? | C?\nA|B|C\nD|E|F\n\nlove: Nobody knows for whom? | B? | C?\nA|B|C\nD|E|F", "line 1", "ages")]
    [InlineData("aged 8 and 9\nlove: A? | B? | C?\nA|B|C\nD|E|F", "line 1", "ages")]
    [InlineData("ages 2 to 5\nlove: Who can't read? | B? | C?\nA|B|C = Noah\nD|E|F", "line 2", "drawing")]
    [InlineData("love: A? | B?\nA|B|C\nD|E|F", "line 1", "three languages")]
    [InlineData("luck: A? | B? | C?\nA|B|C\nD|E|F", "line 1", "about")]
    [InlineData("love: A? | B? | C?\nA|B|C\nD|B|F", "line 1", "equal")]
    [InlineData("love: A? | B? | C?\nA|B|C\nD|E|F = Dragon", "line 3", "Dragon")]
    public void A_question_with_a_mistake_is_told_with_its_line_and_left_out(string text, string line, string word)
    {
        var faults = new List<string>();
        // A sound question with its own line of ages follows each mistake. It must be the only one
        // that comes back, which shows that reading goes on after a fault.
        List<Question> questions = Question.Read([.. text.Split('\n'), "", "ages 6 and 7", "faith: Who? | Quem? | ¿Quién?", "A|B|C", "D|E|F"], fault => faults.Add(fault.Message));
        Assert.Equal("Who?", Assert.Single(questions).Ask.En);
        Assert.Contains(line, Assert.Single(faults));
        Assert.Contains(word, faults[0]);
    }

    /// <summary>Whoever can't read sees what a question speaks of, and never an answer.</summary>
    [Theory]
    [InlineData("What do we get from sheep? | x | x\nWool | x | x = Blanket\nEggs | y | y = Egg", "Sheep")]
    [InlineData("Which animals does the shepherd love? | x | x\nSheep | x | x = Sheep\nFish | y | y = Orange fish", "Shepherd")]
    [InlineData("Three rabbits sit there. One hops away. How many stay? | x | x\nTwo | x | x = 2 egg\nFour | y | y = 4 egg", "rabbit")]
    [InlineData("How does a rabbit cross a river? | x | x\nOn a rabbit | x | x = Egg\nOn a bridge | y | y = Gate", null)]
    [InlineData("Where did John live? | x | x\nIn the desert | x | x = Cactus\nOn a ship | y | y = Ship", "John the Baptist")]
    [InlineData("Where did Peter meet John? | x | x\nAt the river | x | x = Wave\nJohn the Baptist came | y | y = John the Baptist", "Peter")]
    [InlineData("How old are you? | x | x\nFour | x | x = Egg\nFive | y | y = Gate", null)]
    public void A_question_shows_what_it_speaks_of(string written, string? drawn)
    {
        // Any fault is thrown, so a slip in the written case can't pass for a question without a
        // picture.
        Question question = Assert.Single(Question.Read($"love: {written}".Split('\n'), fault => throw fault));
        Thing[] known = [.. new[] { "Sheep", "Shepherd", "Egg", "John the Baptist" }.Select(name => new Thing(name, new Term(name, name, name), new Term("", "", "")))];
        // What is also an answer is passed over: Peter is shown and not John when John is an
        // answer, and nothing when the only rabbit is one. "rabbit" and "Peter" are not among the
        // known things, so names are found elsewhere too.
        Assert.Equal(drawn, QuestionTopic.DrawnIn(question, known));
    }
}
